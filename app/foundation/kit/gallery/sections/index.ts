import { ButtonsSection } from './ButtonsSection';
import { FieldsSection } from './FieldsSection';
import { LookSection } from './LookSection';
import { MenusSection } from './MenusSection';
import { NoticesSection } from './NoticesSection';
import { OverlaysSection } from './OverlaysSection';

/** Each is a screen of its own, at `?gallery=` and its name. */
export const sections = {
  Buttons: ButtonsSection,
  Fields: FieldsSection,
  Look: LookSection,
  Menus: MenusSection,
  Notices: NoticesSection,
  Overlays: OverlaysSection,
};
