const describe = (type, ...purposes) => ({
  NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
  NSPrivacyCollectedDataTypeLinked: true,
  NSPrivacyCollectedDataTypeTracking: false,
  NSPrivacyCollectedDataTypePurposes: purposes.map(
    (purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`,
  ),
})

/** What the app sends of a rider, as the App Store wants it declared. All of it names the rider's account. */
module.exports = {
  NSPrivacyTracking: false,
  NSPrivacyCollectedDataTypes: [
    describe('Name', 'AppFunctionality'),
    describe('PhoneNumber', 'AppFunctionality'),
    describe('EmailAddress', 'AppFunctionality'),
    describe('PhysicalAddress', 'AppFunctionality'),
    describe('PreciseLocation', 'AppFunctionality'),
    describe('PhotosorVideos', 'AppFunctionality'),
    describe('PurchaseHistory', 'AppFunctionality'),
    // Comments on a ride and notes for its driver.
    describe('OtherUserContent', 'AppFunctionality'),
    // Which help a rider needs, such as room for a wheelchair.
    describe('SensitiveInfo', 'AppFunctionality'),
    // Goes with crash reports and analytics, too.
    describe('UserID', 'AppFunctionality', 'Analytics'),
    describe('DeviceID', 'AppFunctionality', 'Analytics'),
    describe('ProductInteraction', 'Analytics'),
    describe('CrashData', 'AppFunctionality'),
  ],
}
