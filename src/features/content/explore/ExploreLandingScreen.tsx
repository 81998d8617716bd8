import type { DrawerNavigationProp } from '@react-navigation/drawer';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ImageAssets } from '@/core/constants/images';
import { Colors } from '@/ui/theme/colors';
import { ExploreScreenHeader } from './ExploreScreenHeader';
import { NoticeBox } from './NoticeBox';
import { TopCategories } from './TopCategories';

/** The first page of the app. */
export function ExploreLandingScreen() {
  const navigation = useNavigation<DrawerNavigationProp<ParamListBase>>();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <ExploreScreenHeader onOpenMenu={() => navigation.openDrawer()} />
      <ScrollView>
        <NoticeBox />
        <View>
          <Image source={ImageAssets.hero} style={styles.hero} />
          <Image
            accessibilityLabel="Quorvel"
            resizeMode="contain"
            source={ImageAssets.logoQuorvel}
            style={styles.logo}
          />
        </View>
        <TopCategories />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  hero: { width: '100%', height: 'auto', aspectRatio: 3 / 2 },
  // In the sky of the picture.
  logo: {
    position: 'absolute',
    top: '5%',
    alignSelf: 'center',
    width: '34%',
    height: 'auto',
    aspectRatio: 4.4,
  },
});
