import { useRouter } from 'expo-router';
import { StyleSheet } from 'react-native';

import { AppText, Card, Screen, ScreenHeader } from '@/design';
import { backToMore, FactRow } from '@/patterns';

import { NavRow } from '../NavRow';
import { fa } from '../texts';
import { buildFacts } from './buildFacts';

export function AboutScreen() {
  // Used only for the way forward to the release notes; the header's back button goes through
  // `backToMore`.
  const router = useRouter();
  return (
    <>
      <ScreenHeader testID="header-about" title={fa.about.title} onBack={backToMore} belowAppHeader />
      <Screen testID="screen-about" insetTop={false}>
        <Card testID="card-about-intro">
          <AppText>{fa.about.intro}</AppText>
          <AppText>{fa.about.intro2}</AppText>
          <AppText>{fa.about.intro3}</AppText>
        </Card>
        <Card testID="card-about-details" title={fa.about.details}>
          {buildFacts().map(({ key, label, value }, index) => (
            <FactRow key={key} testID={`about-${key}`} label={label} value={value} isRuled={index > 0} />
          ))}
        </Card>
        <Card>
          <NavRow
            testID="btn-about-release-notes"
            icon="history"
            title="تغییرات نسخه‌ها"
            onPress={() => router.push('/release-notes')}
          />
        </Card>
        <AppText variant="caption" tone="muted" style={styles.centred}>
          {fa.about.copyright}
        </AppText>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
