/*
 * Draws one business as a card that can be pressed, with its logo, name, market and kind. The
 * title is split into name and market, and a line whose text is empty is left out, both on the
 * card and in the label for screen readers. The logo falls back to the first letter of the name if
 * there is no picture or it fails to load.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';

import { appConfig } from '@/core/config';
import { textOf } from '@/core/server/records';
import { AppText, useTheme } from '@/design';

import { type LoginProfile, splitProfileTitle } from './rules';

interface ProfileCardProps {
  profile: LoginProfile;
  /**
   * This card's profile is being signed in. It gets the accent colours and a spinner, and keeps
   * its full opacity even when disabled.
   */
  loading: boolean;
  /**
   * Blocks presses. The picker sets it for all cards during a sign-in, so those that aren't
   * loading fade to 0.6.
   */
  disabled: boolean;
  onPress: () => void;
}

export function ProfileCard({ profile, loading, disabled, onPress }: ProfileCardProps) {
  const { color, component, space } = useTheme();
  // Splits at the first " - ": "A - B - C" gives the name "A" and the market "B - C". Without a
  // separator the market is empty.
  const { name, market } = splitProfileTitle(profile.title);
  const kind = textOf(profile.shopTypeDesc);
  return (
    <Pressable
      testID={`profile-${profile.ownerUserInfoId}`}
      accessibilityRole="button"
      accessibilityLabel={[name, market, kind].filter(Boolean).join('، ')}
      aria-busy={loading}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        {
          gap: space[3],
          padding: space[3],
          borderRadius: component.cardRadius,
          borderColor: pressed || loading ? color.accentDefault : color.borderSubtle,
          backgroundColor: pressed || loading ? color.accentSubtle : color.bgSurface,
          opacity: disabled && !loading ? 0.6 : 1,
        },
      ]}
    >
      <ProfileLogo logoUrl={textOf(profile.logoUrl)} name={name} />
      <View style={styles.texts}>
        <AppText variant="label" numberOfLines={1}>
          {name}
        </AppText>
        {market !== '' && (
          <AppText variant="caption" tone="secondary" numberOfLines={1}>
            {market}
          </AppText>
        )}
        {kind !== '' && (
          <AppText variant="caption" tone="muted">
            {kind}
          </AppText>
        )}
      </View>
      {loading && <ActivityIndicator aria-hidden color={color.accentDefault} />}
    </Pressable>
  );
}

/**
 * The path is joined to the public service's address after its leading slashes are removed, so
 * "/a.png" and "a.png" lead to the same picture. For the letter, `Array.from` splits by code
 * points, so a character made of two UTF-16 units isn't cut in half. A blank name gives a question
 * mark.
 */
function ProfileLogo({ logoUrl, name }: { logoUrl: string; name: string }) {
  const { color } = useTheme();
  // Set by the first load error. It stays set while the logo is mounted, so the letter remains and
  // the picture isn't requested again.
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <View style={[styles.logo, { borderColor: color.primary700, backgroundColor: color.bgSurface }]}>
      {logoUrl && !hasFailed ? (
        <Image
          source={appConfig.services.public + logoUrl.replace(/^\/+/, '')}
          accessibilityLabel=""
          contentFit="contain"
          style={styles.picture}
          onError={() => setHasFailed(true)}
        />
      ) : (
        <AppText variant="heading3" tone="accent">
          {Array.from(name.trim())[0] ?? '؟'}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
  texts: { flex: 1, minWidth: 0 },
  logo: {
    width: 52,
    height: 52,
    borderRadius: 26,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
});
