import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { store } from '@/state/store';
import { PostCheckInCancelModal } from './PostCheckInCancelModal';
import { PostCheckInModifyModal } from './PostCheckInModifyModal';

let mockIsRunning = false;
jest.mock('@/state/selectors/fetching-status', () => ({
  postCheckInCancelResStatus: () => mockIsRunning,
  postCheckInModifyStartStatus: () => mockIsRunning,
}));

it.each([
  ['postCheckInCancel', PostCheckInCancelModal],
  ['postCheckInModify', PostCheckInModifyModal],
] as const)('"%s" can be closed until the server is asked', (id, Modal) => {
  for (const isRunning of [true, false]) {
    mockIsRunning = isRunning;
    showModal(id);
    const { unmount } = render(
      <Provider store={store}>
        <Modal onCheckInCancel={jest.fn()} onCheckInModify={jest.fn()} />
      </Provider>,
    );
    fireEvent.press(screen.getByLabelText('{close icon}'));
    expect(selectModalVisible(globalState())).toBe(isRunning ? id : '');
    unmount();
  }
});
