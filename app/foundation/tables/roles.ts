import { AppStrings, type TextKey } from '@/i18n';
import type { MemberRights, Role } from '../records';

export const roles = { owner: 'owner', admin: 'admin', editor: 'editor', client: 'client' } as const satisfies {
  [R in Role]: R;
};

export const rolesTranslated: Record<Role, TextKey> = {
  owner: AppStrings.MEMBERS_OWNER,
  admin: AppStrings.MEMBERS_ADMIN,
  editor: AppStrings.MEMBERS_EDITOR,
  client: AppStrings.MEMBERS_CLIENT,
};

interface RoleOption {
  key: keyof MemberRights;
  text: TextKey;
}

/** The rights that can be switched on for a member of each role. */
export const roleOptions: Record<Role, readonly RoleOption[]> = {
  owner: [],
  admin: [
    { key: 'add_accounts', text: AppStrings.MEMBERS_ADD_ACCOUNTS },
    { key: 'require_2fa', text: AppStrings.MEMBERS_REQUIRE_2FA },
  ],
  editor: [{ key: 'require_2fa', text: AppStrings.MEMBERS_REQUIRE_2FA }],
  client: [
    { key: 'add_accounts', text: AppStrings.MEMBERS_ADD_ACCOUNTS_CLIENT },
    { key: 'post_actions', text: AppStrings.MEMBERS_POST_ACTIONS },
    { key: 'require_2fa', text: AppStrings.MEMBERS_REQUIRE_2FA },
  ],
};
