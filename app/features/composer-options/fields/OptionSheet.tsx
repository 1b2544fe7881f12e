import type { ReactNode } from 'react';
import { useTranslation, type TextKey } from '@/i18n';
import { ActionSheet, CancelAndSave, LayerContent, type ActionSheetProps, type CancelAndSaveProps } from '@/kit';
import { layout } from './layout';

export type SheetProps = Pick<ActionSheetProps, 'isVisible' | 'onHide' | 'onHidden'>;

export interface FormProps {
  onClose: () => void;
}

/** The working copy lives in the child, so it starts afresh at each opening and is gone however the sheet closes. */
export function OptionSheet({ title, ...sheet }: SheetProps & { title: TextKey; children: ReactNode }) {
  const { translate } = useTranslation();
  return <ActionSheet {...sheet} title={translate(title)} height="85%" hasOwnScroll />;
}

/** The content of an `OptionSheet`, above its buttons. */
export function SheetForm({ children, ...buttons }: CancelAndSaveProps & { children: ReactNode }) {
  return (
    <LayerContent style={layout.sheet} footer={<CancelAndSave {...buttons} />}>
      {children}
    </LayerContent>
  );
}
