import { AccountsSection } from './AccountsSection';
import { ButtonsSection } from './ButtonsSection';
import { DatesSection } from './DatesSection';
import { FieldsSection } from './FieldsSection';
import { LayoutSection } from './LayoutSection';
import { FiltersSection } from './FiltersSection';
import { ListsSection } from './ListsSection';
import { LookSection } from './LookSection';
import { MenusSection } from './MenusSection';
import { NoticesSection } from './NoticesSection';
import { OptionsSection } from './OptionsSection';
import { OverlaysSection } from './OverlaysSection';
import { PagersSection } from './PagersSection';
import { PostsSection } from './PostsSection';
import { ReorderSection } from './ReorderSection';

/** Each is a screen of its own, at `?gallery=` and its name. */
export const sections = {
  Accounts: AccountsSection,
  Buttons: ButtonsSection,
  Dates: DatesSection,
  Fields: FieldsSection,
  Layout: LayoutSection,
  Filters: FiltersSection,
  Lists: ListsSection,
  Look: LookSection,
  Menus: MenusSection,
  Notices: NoticesSection,
  Options: OptionsSection,
  Overlays: OverlaysSection,
  Pagers: PagersSection,
  Posts: PostsSection,
  Reorder: ReorderSection,
};
