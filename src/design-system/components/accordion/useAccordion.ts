import { useState } from 'react';
import { LayoutAnimation } from 'react-native';

/** The state of a section: its own after a press, and the owner's again whenever that changes. */
export function useAccordion(isExpandedByOwner = false, isAnimated = false) {
  const [isAccordionExpanded, setIsAccordionExpanded] = useState(isExpandedByOwner);
  const [lastOfOwner, setLastOfOwner] = useState(isExpandedByOwner);

  const change = (isExpanded: boolean) => {
    if (isAnimated) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsAccordionExpanded(isExpanded);
  };

  // While drawing, so that the section never shows its old state beside the owner's new one.
  if (isExpandedByOwner !== lastOfOwner) {
    setLastOfOwner(isExpandedByOwner);
    change(isExpandedByOwner);
  }

  return { isAccordionExpanded, handlePress: () => change(!isAccordionExpanded) };
}
