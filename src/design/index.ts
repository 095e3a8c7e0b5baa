/**
 * Features import the design kit from here, or from `./search` and `./pictures`. If a feature needs another part of the
 * kit, `@/patterns` exports it. Inside the kit, import from the file that defines the name.
 */
export { AppText, type AppTextProps, type TextTone } from './theme/AppText';
export type { GlyphName } from './theme/glyphs';
export { createTheme, fontFamilyForWeight, fonts, type Theme } from './theme/theme';
export { ThemeProvider, useTheme } from './theme/ThemeProvider';
export { type Tone, toneColors } from './theme/tones';

export { Card } from './components/frame/Card';
export { EnvironmentBadge } from './components/frame/EnvironmentBadge';
export { Screen } from './components/frame/Screen';
export { ScreenHeader } from './components/frame/ScreenHeader';

export { AppButton } from './components/buttons/AppButton';
export { CollapsibleCard } from './components/buttons/CollapsibleCard';
export { ScrollToTopButton } from './components/buttons/ScrollToTopButton';
export { useScrollToTop } from './components/buttons/useScrollToTop';

export { EmptyState } from './components/feedback/EmptyState';
export { ErrorState } from './components/feedback/ErrorState';
export { InfoHint } from './components/feedback/InfoHint';
export { InlineMessage } from './components/feedback/InlineMessage';
export { Skeleton } from './components/feedback/Skeleton';
export { ToastHost } from './components/feedback/ToastHost';
export { showToast } from './components/feedback/toasts';

export { BottomSheet } from './components/sheet/BottomSheet';
export { CheckRow } from './components/sheet/CheckRow';
export { FormSection } from './components/sheet/FormSection';

export { OtpInput } from './components/input/OtpInput';
export { SearchField } from './components/input/SearchField';
export { TextField } from './components/input/TextField';

export type { ChipOption } from './components/choice/Chip';
export { ChipGroup } from './components/choice/ChipGroup';
export { FilterButton } from './components/choice/FilterButton';
export { SegmentedControl } from './components/choice/SegmentedControl';
export { SortDropdown } from './components/choice/SortDropdown';
export { ToggleSwitch } from './components/choice/ToggleSwitch';

export { BrandPicker } from './components/picker/BrandPicker';
export type { ChoiceOption } from './components/picker/ChoiceRow';
export { CityPicker } from './components/picker/CityPicker';
export type { PickerOption } from './components/picker/PickerCard';
export { ProvincePicker } from './components/picker/ProvincePicker';
export { SalesGroupPicker } from './components/picker/SalesGroupPicker';
export { SearchableChoiceList } from './components/picker/SearchableChoiceList';
export { PICKER_LIMIT, SearchPicker } from './components/picker/SearchPicker';
export { SelectField, type SelectOption } from './components/picker/SelectField';
export { SupplierPicker } from './components/picker/SupplierPicker';
export type { TreeNode } from './components/picker/treeRows';
export { TreeSelect } from './components/picker/TreeSelect';

export { DateField } from './components/calendar/DateField';
export { DateRangeField } from './components/calendar/DateRangeField';
export { JalaliCalendar } from './components/calendar/JalaliCalendar';
export { type DateRange, nextRange } from './components/calendar/ranges';

export {
  AmountDisplayContext,
  type MoneyFormat,
  useAmountDisplayMode,
  useMoneyFormat,
} from './components/money/amountDisplay';
export { AmountValue } from './components/money/AmountValue';
export { Money } from './components/money/Money';

export { Avatar } from './components/display/Avatar';
export { Badge } from './components/display/Badge';
export { BarList, type BarListItem } from './components/display/BarList';
export { CountBadge } from './components/display/CountBadge';
export { FaIcon } from './components/display/FaIcon';
export { FA_ICONS } from './components/display/faIcons';
export { FitText } from './components/display/FitText';
export { GradientFill } from './components/display/GradientFill';
export { ImageLightbox } from './components/display/ImageLightbox';
export { KpiGrid } from './components/display/KpiGrid';
export type { KpiItem } from './components/display/kpiRows';
export { Marquee } from './components/display/Marquee';
export type { MarqueeItem } from './components/display/MarqueeLine';
export { RankedList, type RankedRow } from './components/display/RankedList';
export { stagePalette } from './components/display/stagePalette';
export { type StatTile, StatTiles } from './components/display/StatTiles';
export { StatusHistory } from './components/display/StatusHistory';
export type { StatusHistoryEntry } from './components/display/statusHistoryEntry';
export { SummaryTile } from './components/display/SummaryTile';
export { TwoLineTitle } from './components/display/TwoLineTitle';

export { ImageCropper } from './components/picture/ImageCropper';

export { DonutChart } from './charts/DonutChart';
export { prepareSlices } from './charts/donutSlices';
export { LineChart } from './charts/LineChart';
export { QandorChart } from './charts/QandorChart';
