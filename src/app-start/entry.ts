import '@expo/metro-runtime'
// Makes `import()` work, which the crash-report client uses as it starts.
import 'expo'
import './beforeRouter'
import 'expo-router/entry'
import * as SplashScreen from 'expo-splash-screen'
import { LogBox } from 'react-native'

import { IS_TESTING_ENVIRONMENT } from '@/app-core/configuration/Constants'
import { loadGlyphIcons } from '@/design-system/icons/loadGlyphIcons'
import { installPositionInterface } from '@/device/location/installPositionInterface'

import './wiring'

// The router has registered the root component, but nothing is drawn until all of this has run.
void SplashScreen.preventAutoHideAsync()
installPositionInterface()
loadGlyphIcons()
if (IS_TESTING_ENVIRONMENT) LogBox.ignoreAllLogs()
