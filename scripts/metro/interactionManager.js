// Replaces a file of the stack navigator, whose `import *` loads and runs all of react-native-web at the start.
export { InteractionManager } from 'react-native';
