import { memo } from 'react';
import { Image, View } from 'react-native';
import { envText } from '@corvane/constants/environment';
import { useDimensions } from '@kit/layout/dimensions';
import { Paper } from '@kit/Paper';
import { Tag } from '@kit/Tag';
import { Touchable } from '@kit/Touchable';
import { Typography } from '@kit/Typography';
import type { LearnPost } from '../routes';

const IMAGE_HEIGHT = 144;

type LearnCenterCardProps = {
  post: LearnPost;
  hideFeatureImage?: boolean;
  /** As tall as the cards beside it, however much there is to say. */
  fixedHeight?: boolean;
  onPress: (post: LearnPost) => void;
};

export const LearnCenterCard = memo(function LearnCenterCard(props: LearnCenterCardProps) {
  const { post, hideFeatureImage = false, fixedHeight = false, onPress } = props;
  const { learnScreenInset } = useDimensions();
  const image = hideFeatureImage ? undefined : post.featured_image;
  return (
    <Paper borderRadius={16} background="whitestWhite" flexGrow={fixedHeight ? 1 : undefined}>
      <Touchable enableRipple onPress={() => onPress(post)} style={{ flexGrow: 1 }}>
        {image && (
          <Image
            source={{ uri: `${envText('REACT_APP_TAVO_URL')}${image.url}` }}
            accessible={false}
            resizeMode="cover"
            style={{ width: '100%', height: IMAGE_HEIGHT }}
          />
        )}
        {post.tags.length > 0 && (
          <View
            style={[
              { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: learnScreenInset },
              image ? { position: 'absolute', top: IMAGE_HEIGHT - 56 } : { paddingBottom: 0 },
            ]}
          >
            {post.tags.map(({ label, value }) => (
              <Tag
                key={value}
                size="S"
                foreground="subtitleText"
                {...(image && { background: 'lightGrey', backgroundAlpha: 1 })}
              >
                {label.trim()}
              </Tag>
            ))}
          </View>
        )}
        <View style={{ padding: learnScreenInset, gap: 8 }}>
          <Typography.Body fontWeight="medium" numberOfLines={fixedHeight ? 2 : undefined}>
            {post.title?.trim()}
          </Typography.Body>
          <Typography.SmallBody foreground="subtitleText" numberOfLines={fixedHeight ? 3 : undefined}>
            {post.description?.trim()}
          </Typography.SmallBody>
        </View>
      </Touchable>
    </Paper>
  );
});
