import { configure } from '@testing-library/react-native'

/* Long enough for a busy machine. A test that passes never waits for the whole of it. */
configure({ asyncUtilTimeout: 15000 })
