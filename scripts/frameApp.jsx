// The yardstick of `npm run measure`: what any app of this kind runs before it draws anything of its own.
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Button } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

const Stack = createStackNavigator();
const Tabs = createBottomTabNavigator();
const store = configureStore({ reducer: (state = {}) => state });

const Screen = () => <Button title="Ready" />;

const stackAround = (name, component) => () => (
  <Stack.Navigator>
    <Stack.Screen name={name} component={component} />
  </Stack.Navigator>
);

const Tab = stackAround('Screen', Screen);

const Root = stackAround('Tabs', () => (
  <Tabs.Navigator>
    {['A', 'B', 'C', 'D', 'E'].map(name => (
      <Tabs.Screen key={name} name={name} component={Tab} />
    ))}
  </Tabs.Navigator>
));

registerRootComponent(() => (
  <SafeAreaProvider>
    <Provider store={store}>
      <NavigationContainer>
        <Root />
      </NavigationContainer>
    </Provider>
  </SafeAreaProvider>
));
