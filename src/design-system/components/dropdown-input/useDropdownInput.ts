import { useEffect, useEffectEvent, useState } from 'react';

import type { DropdownInputOption, DropdownInputProps } from './DropdownInput';

/** What stands in the field, and whether the list is open. */
export function useDropdownInput<Value>({
  onSelectItem,
  preselectedValue,
}: Pick<DropdownInputProps<Value>, 'onSelectItem' | 'preselectedValue'>) {
  const [showList, setShowList] = useState(false);
  const [inputValue, setInputValue] = useState(preselectedValue?.label ?? '');

  const tellPreselected = useEffectEvent(() => {
    if (preselectedValue) onSelectItem(preselectedValue.value);
  });
  useEffect(() => tellPreselected(), []);

  return {
    showList,
    inputValue,
    toggleList: () => setShowList(isOpen => !isOpen),
    handleFocus: () => setShowList(true),
    handleBlur: () => setShowList(false),
    /** What is typed is no choice yet, even if it reads like one. */
    onChangeInputText: (text: string) => {
      onSelectItem(null);
      setInputValue(text);
    },
    handleSelectItem: ({ label, value }: DropdownInputOption<Value>) => {
      onSelectItem(value);
      setInputValue(label);
      setShowList(false);
    },
  };
}
