import '@expo/metro-runtime'
// Brings what loads modules late, which the crash-report client already needs.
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
