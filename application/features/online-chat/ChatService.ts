import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

import type { Transfer } from './transfer';

export class ChatService {
  routes = { getRoomChatRoute: '/v1/chat-flow/chat', getRoomChatRouteV2: '/v2/chat-flow/chat' };

  /** The address of a room; a good answer without one leaves the member to the chat's own entrance. */
  async getRoomChat(params: { roomType: string; nmUsuario: string }): Promise<HttpResponse<{ url?: string }>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getRoomChatRoute, params });
  }

  /** Has the operator write to the member. */
  async getScheduleRoomChatV2(body: Transfer): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({
      method: 'post',
      url: this.routes.getRoomChatRouteV2,
      body,
      once: true,
    });
  }
}
