// The stack navigator's own file gets this name by `import *`, which loads and runs all of react-native-web at the start.
export { InteractionManager } from 'react-native';
