/** The view that the chart engine draws on, and the renderer for it. */
export { default as DrawingSurface, SVGRenderer } from '@wuba/react-native-echarts/svgChart';
