/*
 * Shows the user's picture or initials beside the chat. The session's user and the separately
 * loaded profile both feed the avatar.
 */
import { initials } from '@/core/format/people';
import { useServerImage } from '@/core/server/serverImages';
import { useSession } from '@/core/session/SessionProvider';
import { knownUser, useProfile } from '@/core/session/userProfile';
import { Avatar } from '@/design';

import { AVATAR_SIZE } from '../parts/AssistantAvatar';

export function UserAvatar() {
  const { user } = useSession();
  const { data: profile } = useProfile();
  // With `||` rather than `??`, an empty image string in the profile also falls back to the
  // session's user.
  const photo = useServerImage(profile?.profileImage || user?.profileImage);
  return (
    <Avatar
      initials={initials(knownUser(user, profile))}
      source={photo}
      size={AVATAR_SIZE}
      testID="assistant-user-avatar"
    />
  );
}
