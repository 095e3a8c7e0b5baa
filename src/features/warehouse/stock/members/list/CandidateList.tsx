/*
 * Lists the users who can be added, each with one chip per role, and narrows them by name. The
 * search text is kept here, while the selection belongs to the parent: a press goes out through
 * onToggle and comes back as a new selection. A user hidden by the search therefore keeps the role
 * already chosen.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppText, SearchField } from '@/design';
import { Row } from '@/patterns';

import { matchesName, nameOf, type Role, type RoleSelection, type StaffCandidate } from '../rules';
import { RoleChip } from './RoleChip';

/**
 * Sets the order of the chips in each row.
 */
const OFFERED_ROLES: Role[] = ['warehouseman', 'supervisor'];

interface CandidateListProps {
  users: StaffCandidate[];
  selection: RoleSelection;
  caption: string;
  onToggle: (userId: string, role: Role) => void;
}

export function CandidateList({ users, selection, caption, onToggle }: CandidateListProps) {
  const [search, setSearch] = useState('');
  const shown = users.filter(user => matchesName(nameOf(user), search));

  // Having no users replaces everything, the search field too. A search without a match keeps the
  // field, so that the text can be changed. This return has to stay below useState, because hooks
  // must run in the same order on each render.
  if (users.length === 0) return <AppText tone="muted">کاربرِ دیگری برای افزودن به این انبار نیست.</AppText>;
  return (
    <>
      <SearchField
        value={search}
        onChangeText={setSearch}
        placeholder="نام کاربر"
        accessibilityLabel="جستجوی کاربر"
        testID="input-candidates-search"
      />
      <AppText variant="caption" tone="muted">
        {caption}
      </AppText>
      {shown.length === 0 && <AppText tone="muted">کاربری با این نام پیدا نشد.</AppText>}
      {shown.map(user => (
        <Row key={user.ownerUserInfoId} role="group" aria-label={nameOf(user)}>
          <AppText variant="label" numberOfLines={1} style={styles.name}>
            {nameOf(user)}
          </AppText>
          {OFFERED_ROLES.map(role => (
            <RoleChip
              key={role}
              role={role}
              isChecked={selection.get(user.ownerUserInfoId) === role}
              onPress={() => onToggle(user.ownerUserInfoId, role)}
              testID={`candidate-${user.ownerUserInfoId}-${role}`}
            />
          ))}
        </Row>
      ))}
    </>
  );
}

const styles = StyleSheet.create({ name: { flex: 1 } });
