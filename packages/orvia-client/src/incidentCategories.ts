import { DriverBreakReasonType } from '@quillon/api-client/vocabulary/driverBreak'

const labels: Record<DriverBreakReasonType, string> = {
  adHocBreak: 'Ad Hoc Break',
  break: 'Break',
  deviceIssue: 'Device Issue',
  doorToDoor: 'Delayed Door to Door',
  driverDAndATesting: 'Driver D&A Testing',
  driverMedical: 'Driver Medical',
  driverMisconduct: 'Driver Misconduct',
  driverUnionBusiness: 'Driver Union Business',
  locationClosed: 'Location Closed',
  locationIncorrect: 'Location Incorrect',
  other: 'Other',
  riderBiohazard: 'Rider Biohazard',
  riderDisorderly: 'Rider Disorderly',
  riderMedical: 'Rider Medical',
  riderNonpayment: 'Rider Nonpayment',
  vehicleAccident: 'Vehicle Accident',
  vehicleBreakdown: 'Vehicle Breakdown',
  vehicleCharging: 'Vehicle Charging',
  vehicleFueling: 'Vehicle Fueling',
  vehicleMaintenance: 'Vehicle Maintenance',
}

/** An incident is filed under the reasons that drivers give for a break. */
export const incidentCategories = Object.values(DriverBreakReasonType).map((value) => ({
  value,
  label: labels[value],
}))
