import { configure } from '@testing-library/react-native'

/*
 * What a test waits for comes as soon as it can; these only end a wait in vain. They leave room for
 * a machine that also builds the app.
 */
configure({ asyncUtilTimeout: 15000 })
jest.setTimeout(30000)
