import { createNotificationChannel } from '@/platform/notifications';

const channel = { id: 'default', name: 'Default Channel' };

/** Makes sure that there is a channel to show notifications in, and answers with its id. */
export async function createChannel(): Promise<string> {
  await createNotificationChannel(channel);
  return channel.id;
}
