/** Takes the texts of unhandled errors to whoever shows them. The last to subscribe hears of them. */
export interface ErrorMessages {
  subscriber: (message: string) => void;
  subscribe: (listener?: (message: string) => void) => void;
}

export function createErrorMessages(): ErrorMessages {
  const channel: ErrorMessages = {
    subscriber: () => {},
    subscribe: (listener = () => {}) => {
      channel.subscriber = listener;
    },
  };
  return channel;
}
