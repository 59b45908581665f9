import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

export class ChatService {
  routes = { getRoomChatRoute: '/v1/chat-flow/chat' };

  /** The address of a room; a good answer without one leaves the member to the chat's own entrance. */
  async getRoomChat(params: { roomType: string; nmUsuario: string }): Promise<HttpResponse<{ url?: string }>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getRoomChatRoute, params });
  }
}
