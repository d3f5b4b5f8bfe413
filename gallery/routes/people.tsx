/*
 * Shows rider pictures, live departure times, route tags and service alert badges side by side.
 * All the data is fixed in the module, including a photo drawn as inline SVG, so the page needs no
 * network. Mode icons and alert colours are looked up through the shared helpers, which shows what
 * those give for each input.
 */
import { View } from 'react-native'

import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { ProfileImage } from '@/design-system/images/ProfileImage'
import { getTransitModeIcon } from '@/design-system/realtime/getTransitModeIcon'
import { RealtimeTripText } from '@/design-system/realtime/RealtimeTripText'
import { getColorThemeForAlert } from '@/design-system/realtime/routeColors'
import { RouteTag } from '@/design-system/realtime/RouteTag'

import { GalleryPage } from '../parts/GalleryPage'
import { Section } from '../parts/Section'

/**
 * Without "as const", 'row' and 'wrap' would widen to string and no longer fit the style type.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 } as const
const badge = { padding: 8, borderRadius: 8 }
/**
 * Has no photo, so one picture can add photoUrl by spreading while the others show what appears
 * without it.
 */
const rider = { firstName: 'Ada', lastName: 'Okafor' }
const photo =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><path fill="teal" d="M0 0h9v9H0z"/></svg>'
/**
 * The markup must be encoded to sit inside a URL: "<" becomes "%3C" and a space becomes "%20".
 */
const photoUrl = `data:image/svg+xml,${encodeURIComponent(photo)}`

/**
 * The times are written by hand to agree with their delays, which are in seconds: 180 moves 8:05
 * to 8:08, and -60 moves it to 8:04. Route colours are hex digits without a leading "#".
 */
export default function People() {
  return (
    <GalleryPage title="People and live times">
      <Section title="People" style={row}>
        <ProfileImage user={{ ...rider, photoUrl }} height={72} />
        <ProfileImage user={rider} height={72} iconSize={24} />
        <ProfileImage user={rider} icon={null} height={72} />
        <ProfileImage />
      </Section>
      <Section title="Live times">
        <RealtimeTripText isRealtime>8:05</RealtimeTripText>
        <RealtimeTripText isRealtime delay={180}>
          8:08
        </RealtimeTripText>
        <RealtimeTripText isRealtime delay={-60}>
          8:04
        </RealtimeTripText>
        <RealtimeTripText isRealtime={false}>8:05, by the timetable</RealtimeTripText>
      </Section>
      <Section title="Routes" style={row}>
        <RouteTag name="12" mode="BUS" color="0B5FFF" />
        <RouteTag name="Lake Line" mode="FERRY" color="FFD400" />
        <RouteTag name="M1" mode="SUBWAY" color="FFFFFF" textColor="7A1FA2" />
        <RouteTag name="School bus" mode="BUS" />
        {(['BUS', 'TRAM', 'FERRY', 'walk', 'GONDOLA'] as const).map((mode) => (
          <GlyphIconWrapper key={mode} icon={getTransitModeIcon(mode)} size={20} />
        ))}
      </Section>
      <Section title="Service alerts" style={row}>
        {(['SEVERE', 'WARNING', 'INFO'] as const).map((severity) => {
          // The lookup may give no theme, hence the optional chaining: the badge then gets
          // undefined colours instead of throwing.
          const colors = getColorThemeForAlert(severity)
          return (
            <View key={severity} style={[badge, { backgroundColor: colors?.backgroundColor }]}>
              <GlyphIconWrapper icon="warning" size={20} color={colors?.iconColor} />
            </View>
          )
        })}
      </Section>
    </GalleryPage>
  )
}
