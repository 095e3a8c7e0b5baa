/*
 * Lists the other ways to ask, by camera, barcode, gallery or voice, in a bottom sheet. The
 * callbacks and state in InputTools are first turned into a list of rows, which the sheet then
 * renders alike. A row without a callback is left out, while one that can't be used at the moment
 * stays visible but faded.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppText, BottomSheet, type GlyphName, useTheme } from '@/design';
import { Icon } from '@/patterns';

export interface InputTools {
  /** Undefined if the account may not send photos. */
  onCamera?: () => void;
  onAttach?: () => void;
  onScan: () => void;
  onMic: () => void;
  isListening: boolean;
  /**
   * Appears in the gallery row's label and, above 0, gives that row the accent colour.
   */
  attachedCount: number;
}

interface ToolsSheetProps extends InputTools {
  visible: boolean;
  isStreaming: boolean;
  isCooling: boolean;
  onClose: () => void;
}

interface Tool {
  /**
   * Forms the row's key and test id, and 'scan' exempts its row from the rate limit. Both forms of
   * the microphone row share one id, so the row stays mounted when listening starts.
   */
  id: string;
  label: string;
  icon: GlyphName;
  onUse?: () => void;
  isInUse?: boolean;
}

function toolsOf({ onCamera, onScan, onAttach, onMic, isListening, attachedCount }: InputTools): Tool[] {
  // With two photos the label ends in "(۲ عکس آماده)"; with none, nothing is added.
  const ready = attachedCount > 0 ? ` (${toPersianDigits(attachedCount)} عکس آماده)` : '';
  return [
    { id: 'camera', label: 'عکس رسید با دوربین', icon: 'camera-outline', onUse: onCamera },
    { id: 'scan', label: 'خواندن بارکد یا QR', icon: 'barcode-scan', onUse: onScan },
    {
      id: 'attach',
      label: `عکس رسید از گالری${ready}`,
      icon: 'paperclip',
      onUse: onAttach,
      isInUse: attachedCount > 0,
    },
    isListening
      ? { id: 'mic', label: 'توقف ورودی صدا', icon: 'microphone', onUse: onMic, isInUse: true }
      : { id: 'mic', label: 'نوشتن پرسش با صدا', icon: 'microphone-outline', onUse: onMic },
  ];
}

export function ToolsSheet({ visible, isStreaming, isCooling, onClose, ...tools }: ToolsSheetProps) {
  const { color, controlHeight, iconSize, space } = useTheme();
  return (
    <BottomSheet visible={visible} title="گزینه‌ها" onClose={onClose} testID="sheet-assistant-tools">
      <View>
        {toolsOf(tools).map(({ id, label, icon, onUse, isInUse }) => {
          // Comes before the press handler, which can therefore call onUse without a check.
          if (!onUse) return null;
          // The rate limit is for questions, not for scans.
          const disabled = isStreaming || (isCooling && id !== 'scan');
          return (
            <Pressable
              key={id}
              accessibilityRole="button"
              accessibilityLabel={label}
              disabled={disabled}
              onPress={() => {
                // The sheet is told to close before the tool runs, since the tool may open a full
                // view of its own, such as the scanner.
                onClose();
                onUse();
              }}
              testID={`btn-assistant-${id}`}
              style={[
                styles.row,
                { minHeight: controlHeight.lg, gap: space[3] },
                disabled && styles.disabled,
              ]}
            >
              <Icon
                name={icon}
                size={iconSize.lg}
                color={isInUse ? color.accentDefault : color.textSecondary}
              />
              <AppText tone={isInUse ? 'accent' : 'primary'} style={styles.label}>
                {label}
              </AppText>
            </Pressable>
          );
        })}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
  disabled: { opacity: 0.5 },
});
