import { useQuery } from '@tanstack/react-query';

import { readAnswer } from '@/core/http';
import { tellChange } from '@/core/query';
import { useAuth } from '@/core/session';

import { AuthorizationAndSolicitationsService } from '../service/AuthorizationAndSolicitationsService';
import { requestDetails } from '../service/records';

/** The query key of a request's details. */
export const detailsKey = (beneficiary?: string, nuControle?: string | number) => [
  'AuthorizationRequestDetails',
  beneficiary,
  nuControle,
];

/** All that is known of one request, asked for at each opening. */
export function useDetails(nuControle?: string | number) {
  const beneficiary = useAuth().selectedBeneficiary?.cdUsuarioC;
  return useQuery({
    queryKey: detailsKey(beneficiary, nuControle),
    queryFn: async () => {
      const service = new AuthorizationAndSolicitationsService();
      const details = readAnswer(await service.getDetails(nuControle ?? ''), requestDetails, 'request', []);
      // The list behind shows the status that the request has now.
      void tellChange([service.routes.getAuthorizationsInProgress, beneficiary]);
      return { ...details, nuControle: details.nuControle || (nuControle ?? '') };
    },
    enabled: nuControle !== undefined,
  });
}
