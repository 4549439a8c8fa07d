import { Children, isValidElement, type ReactNode } from 'react';

import { ModalButton } from './ModalButton';
import { ModalClose } from './ModalClose';
import { ModalControl } from './ModalControl';
import { ModalTitle } from './ModalTitle';

/** Children of these kinds stand above the scrolling body. */
export const modalHeaderComponents = [ModalTitle, ModalClose, ModalControl] as const;

/** Children of these kinds stand below it. */
export const modalFooterComponents = [ModalButton] as const;

type Section = 'header' | 'body' | 'footer';

/** Sorts a modal's children by their own kind. What stands inside a group or another component stays there. */
export function parseModalChildren(children: ReactNode): Record<Section, ReactNode[]> {
  const sections: Record<Section, ReactNode[]> = { header: [], body: [], footer: [] };
  for (const child of Children.toArray(children)) sections[sectionOf(child)].push(child);
  return sections;
}

function sectionOf(child: ReactNode): Section {
  const isOneOf = (kinds: readonly unknown[]) => isValidElement(child) && kinds.includes(child.type);
  if (isOneOf(modalHeaderComponents)) return 'header';
  return isOneOf(modalFooterComponents) ? 'footer' : 'body';
}
