import { isoTime } from '../frame/dates';
import { area, kept, text } from '../frame/route';
import type { Member } from '../members/types';

const lifetime = 5 * 60 * 1000;

/** The number that the member reads out at the reception; a new one when the last has run out. */
const current = kept((_member: Member) => ({ number: '', until: 0 }));

export default area({
  access: {
    'POST /v1/beneficiary-token': ({ member, body }) => {
      const isAwaited = member.holder && ['everyday', 'family'].includes(member.account.key);
      if (!isAwaited || text(body.walletCode) !== member.code) return undefined;
      const token = current(member);
      if (token.until < Date.now()) {
        token.number = String((Date.now() % 900000) + 100000).replace(/(\d{3})(\d{3})/, '$1 $2');
        token.until = Date.now() + lifetime;
      }
      return { token: token.number, expirationDateTime: isoTime(new Date(token.until)) };
    },
  },
});
