/*
 * Asks where a new picture should come from: camera, gallery or files. It only reports the choice;
 * taking the picture and closing the sheet are left to the parent.
 */
import { AppButton, AppText, BottomSheet, type GlyphName, useTheme } from '@/design';
import type { ImageSource } from '@/design/pictures';
import { Icon } from '@/patterns';

/**
 * The buttons appear in this order. Each source is also the button's key and the end of its
 * testID, so it must occur only once.
 */
const SOURCES: { source: ImageSource; title: string; icon: GlyphName }[] = [
  { source: 'camera', title: 'عکس با دوربین', icon: 'camera-outline' },
  { source: 'gallery', title: 'انتخاب از گالری', icon: 'image-multiple-outline' },
  { source: 'files', title: 'انتخاب فایل', icon: 'file-image-outline' },
];

interface SourceSheetProps {
  visible: boolean;
  /**
   * Isn't followed by onClose, so the parent has to set visible to false itself.
   */
  onChoose: (source: ImageSource) => void;
  onClose: () => void;
  testID: string;
}

export function SourceSheet({ visible, onChoose, onClose, testID }: SourceSheetProps) {
  const { iconSize } = useTheme();
  return (
    <BottomSheet visible={visible} title="پیوست تصویر" onClose={onClose} testID={`${testID}-sources`}>
      {SOURCES.map(({ source, title, icon }) => (
        <AppButton
          key={source}
          testID={`${testID}-source-${source}`}
          title={title}
          variant="secondary"
          icon={color => <Icon name={icon} size={iconSize.md} color={color} />}
          onPress={() => onChoose(source)}
        />
      ))}
      <AppText variant="caption" tone="muted">
        پس از انتخاب، می‌توانید تصویر را برش بزنید. فقط تصویر (png، jpg، gif) پذیرفته می‌شود.
      </AppText>
    </BottomSheet>
  );
}
