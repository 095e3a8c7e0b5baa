export { SVGRenderer } from 'echarts/renderers';
export { View as DrawingSurface } from 'react-native';
