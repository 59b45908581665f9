import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { CustomHeader, Layout, LoadingModal } from '@/design-system';

import { BeneficiaryResponse, BotResponse, TypingBubble } from './Bubbles';
import { ReplaceOffer } from './ReplaceOffer';
import type { Script } from './script';
import { useConversation } from './useConversation';

interface Props {
  script: Script;
  /** Whether the member is being asked if they want to leave. Meanwhile no next step opens. */
  isAsked: boolean;
  onBack: () => void;
  onClose?: () => void;
  /** What the button "back to the start" does, if the member is offered to replace an appointment. */
  onStartAgain: () => void;
  /** Whether the member can close that offer. Then they can answer the last question again. */
  canRefuse?: boolean;
}

/** Asks the questions before a booking in the form of a conversation. */
export function Conversation({ script, isAsked, onBack, onClose, onStartAgain, canRefuse = false }: Props) {
  const { lines, isTyping, isPreparing, offer, moveOn, answer, replace, refuseOffer } = useConversation(script);
  const list = useRef<ScrollView>(null);
  useEffect(() => {
    if (!isAsked) moveOn?.();
  }, [isAsked, moveOn]);

  return (
    <Layout
      backgroundColor="GRAY_20"
      disableScrollView
      header={
        <CustomHeader
          title={t('SCHEDULE_SCRIPT.SCHEDULING_SPECIALIST')}
          leftButtonAction={onBack}
          rightButtonAction={onClose}
        />
      }
    >
      <ScrollView
        ref={list}
        contentContainerStyle={styles.lines}
        onContentSizeChange={() => list.current?.scrollToEnd({ animated: true })}
      >
        <View role="log" style={styles.log}>
          {lines.map((line, index) =>
            line.from === 'member' ? (
              <BeneficiaryResponse key={index} message={line.text} />
            ) : (
              <BotResponse
                key={index}
                line={line}
                onAnswer={index === lines.length - 1 && !isTyping ? answer : undefined}
              />
            ),
          )}
        </View>
        {isTyping && <TypingBubble />}
      </ScrollView>
      <LoadingModal visible={isPreparing} text={t('COMMON.LOADING')} />
      <ReplaceOffer
        appointment={offer?.appointment}
        onReplace={replace}
        onStartAgain={onStartAgain}
        onDismiss={canRefuse ? refuseOffer : undefined}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({ lines: { padding: 16, gap: 16, paddingBottom: 32 }, log: { gap: 16 } });
