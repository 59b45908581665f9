import { ScrollView, View } from 'react-native';

import { EmptyState, ErrorState, FeedbackRequestError, PartlyFailed, SearchEmptyState, Skeleton } from '.';

export default function ListStatesGallery() {
  return (
    <ScrollView contentContainerStyle={{ padding: 24, gap: 24, backgroundColor: '#EEEEEE' }}>
      <View style={{ gap: 8 }}>
        <Skeleton width="60%" height={20} rounded infinite />
        <Skeleton width="100%" height={96} rounded radius={8} infinite />
        <Skeleton width={80} height={20} />
      </View>
      <FeedbackRequestError noMarginTop onRetry={() => undefined} />
      <PartlyFailed onRetry={() => undefined} />
      <ErrorState title="Não conseguimos carregar as cidades" handleAction={() => undefined} />
      <EmptyState
        description="Altere o local ou fale com o atendimento para ver outras opções."
        secondaryTitleButton="Falar com atendimento online"
        secondaryActionButton={() => undefined}
        titleButton="Alterar local"
        buttonAction={() => undefined}
      />
      <SearchEmptyState description="Confira a escrita ou busque por outro nome." buttonAction={() => undefined} />
    </ScrollView>
  );
}
