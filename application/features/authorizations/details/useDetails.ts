import { useQuery, useQueryClient } from '@tanstack/react-query';

import { useAuth } from '@/core/session';
import { HttpStatusCode } from '@/core/vocabulary';

import { AuthorizationAndSolicitationsService } from '../service/AuthorizationAndSolicitationsService';
import { requestDetails } from '../service/records';

/** Under which the details of a request are kept. */
export const detailsKey = (beneficiary?: string, nuControle?: string | number) => [
  'AuthorizationRequestDetails',
  beneficiary,
  nuControle,
];

/** All that is known of one request, asked for at each opening. */
export function useDetails(nuControle?: string | number) {
  const client = useQueryClient();
  const beneficiary = useAuth().selectedBeneficiary?.cdUsuarioC;
  return useQuery({
    queryKey: detailsKey(beneficiary, nuControle),
    queryFn: async () => {
      const service = new AuthorizationAndSolicitationsService();
      const { statusCode, body } = await service.getDetails(nuControle ?? '');
      if (statusCode !== HttpStatusCode.ok) throw new Error('Failed to fetch the request');
      const details = requestDetails.read(body, 'request');
      // The list behind shows the status that the request has now.
      void client.invalidateQueries({ queryKey: [service.routes.getAuthorizationsInProgress, beneficiary] });
      return details;
    },
    enabled: nuControle !== undefined,
  });
}
