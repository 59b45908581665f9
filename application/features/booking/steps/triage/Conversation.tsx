import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { CustomHeader, Layout } from '@/design-system';

import { BeneficiaryResponse, BotResponse, TypingBubble } from './Bubbles';
import { ReplaceOffer } from './ReplaceOffer';
import type { Script } from './script';
import { useConversation } from './useConversation';

interface Props {
  script: Script;
  /** The member is being asked whether to leave: nothing opens meanwhile. */
  isAsked: boolean;
  onBack: () => void;
  onClose?: () => void;
  /** What "back to the start" of the replacement means. */
  onStartAgain: () => void;
  /** The offer to replace an appointment can be closed: then the question is open again. */
  canRefuse?: boolean;
}

/** The questions before a booking, as a conversation. */
export function Conversation({ script, isAsked, onBack, onClose, onStartAgain, canRefuse = false }: Props) {
  const { lines, isTyping, offer, moveOn, answer, replace, refuseOffer } = useConversation(script);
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
