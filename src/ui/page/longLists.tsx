/** Lists that draw only the rows in sight. */
export { FlatList, SectionList } from 'react-native';
