import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { stackRoutes } from './routes/stackRoutes'
import { toStackComponent, toStackOptions } from './screenEntry'

const Stack = createNativeStackNavigator()
const screens = Object.entries(stackRoutes).map(([name, entry]) => ({
  name,
  component: toStackComponent(entry),
  options: toStackOptions(entry),
}))

export const AppStackScreen = () => (
  <Stack.Navigator screenOptions={{ headerShown: false, animation: 'slide_from_right' }}>
    {screens.map(screen => (
      <Stack.Screen key={screen.name} {...screen} />
    ))}
  </Stack.Navigator>
)
