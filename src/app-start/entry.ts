import 'expo-router/entry'
import * as SplashScreen from 'expo-splash-screen'
import { LogBox } from 'react-native'

import { IS_TESTING_ENVIRONMENT } from '@/app-core/configuration/Constants'
import { Logger } from '@/app-core/logging/Logger'

// The router has registered the root component, but nothing is drawn until all of this has run.
Logger.init()
void SplashScreen.preventAutoHideAsync()
if (IS_TESTING_ENVIRONMENT) LogBox.ignoreAllLogs()
