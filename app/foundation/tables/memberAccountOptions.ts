import { AppStrings, type TextKey } from '@/i18n';
import type { AccountRights, AccountType, Approver, MemberRights, Network, Role } from '../records';

interface MemberAccountChoice {
  text: TextKey;
  value: boolean;
  hideForProvider?: readonly Network[];
  hideForType?: readonly AccountType[];
}

/** A setting that the member editor shows. */
export interface ShownAccountOption {
  key: Exclude<keyof AccountRights, 'approval_needed_by'>;
  title: TextKey;
  defaultValue: boolean;
  /** Starts true exactly when a client approves the posts of this account. */
  defaultValueIfClientNeedsApproval?: true;
  oppositeDefaultValueForProvider?: readonly Network[];
  /** The current choice is shown as fixed text. */
  notEditable?: true;
  /** Shown only while the member has this right. */
  visibleDependingOnOptionKey?: keyof MemberRights;
  options: readonly MemberAccountChoice[];
}

interface HiddenAccountOption {
  key: 'approval_needed_by';
  title: null;
  defaultValue: readonly Approver[];
}

type MemberAccountOption = ShownAccountOption | HiddenAccountOption;

const yesOrNo: readonly MemberAccountChoice[] = [
  { text: AppStrings.PLACEHOLDERS_YES, value: true },
  { text: AppStrings.PLACEHOLDERS_NO, value: false },
];

const postAsOwner: ShownAccountOption = {
  key: 'post_as_owner',
  title: AppStrings.MEMBERS_POST_AS_OWNER,
  defaultValue: true,
  oppositeDefaultValueForProvider: ['threads'],
  options: [
    { text: AppStrings.MEMBERS_OWNERS_API, value: true, hideForProvider: ['threads'] },
    {
      text: AppStrings.MEMBERS_MEMBERS_API,
      value: false,
      hideForType: ['fb_profile', 'in_profile', 'pin_business', 'pin_personal', 'tiktok', 'mastodon'],
    },
  ],
};

const approvalNeededBy: HiddenAccountOption = { key: 'approval_needed_by', title: null, defaultValue: [] };

/** The settings of one account that is granted to a member, by the member's role. */
export const memberAccountOptions: Record<Role, readonly MemberAccountOption[]> = {
  owner: [],
  admin: [
    {
      key: 'approval_needed',
      title: AppStrings.MEMBERS_APPROVAL_NEEDED,
      defaultValue: false,
      defaultValueIfClientNeedsApproval: true,
      notEditable: true,
      options: [
        { text: AppStrings.MEMBERS_FULL_POSTING_ACCESS, value: false },
        { text: AppStrings.MEMBERS_APPROVAL_BY_CLIENT, value: true },
      ],
    },
    postAsOwner,
    approvalNeededBy,
  ],
  editor: [
    { key: 'approval_needed', title: AppStrings.MEMBERS_APPROVAL_NEEDED_EDITOR, defaultValue: false, options: yesOrNo },
    postAsOwner,
    approvalNeededBy,
  ],
  client: [
    { key: 'post_approval', title: AppStrings.MEMBERS_POST_APPROVAL, defaultValue: false, options: yesOrNo },
    { ...postAsOwner, visibleDependingOnOptionKey: 'post_actions' },
    approvalNeededBy,
  ],
};
