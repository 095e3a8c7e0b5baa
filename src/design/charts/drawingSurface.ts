/** The view that the chart engine draws on, and the renderer that knows it. */
export { default as DrawingSurface, SVGRenderer } from '@wuba/react-native-echarts/svgChart';
