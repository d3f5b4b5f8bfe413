import { configure } from '@testing-library/react-native'

/* As the time for a whole test, this ends only waits in vain, also on a busy machine. */
configure({ asyncUtilTimeout: 15000 })
