/*
 * Shared helpers for showing a bird: one fits its standing clip into a given height, the others
 * colour or build its texts.
 */
import { Lang } from "../../config/Lang";
import type { BirdInforVO } from "../../config/pet/BirdInforVO";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import type { Label } from "../../engine/Label";
import type { MovieClip } from "../../engine/MovieClip";
import type { BirdVO } from "../../model/bird/BirdVO";

const NAME_GAP = "·";

/** Plays a bird's idle clip, scaled down if it is higher than `most`. */
export function showBird(clip: MovieClip, { id }: BirdInforVO, most = Number.POSITIVE_INFINITY): void {
    const stand = AssetDict.getBirdFac(id)?.clip("stand") ?? null;
    // A frame reaches above its origin by its negated trim offset, and the tallest frame counts.
    // The floor of 1 covers a missing clip and avoids a division by zero.
    const height = Math.max(1, ...(stand?.frames.map(({ trim }) => -(trim?.y ?? 0)) ?? []));
    clip.clip = stand;
    // With a height of 150 and `most` at 100 the scale is about 0.67. Lower birds keep a scale of
    // 1 and are not enlarged.
    clip.scale.set(Math.min(1, most / height));
    clip.play();
}

/** Sets a text in the colour of a bird's quality. */
export function writeInQuality(label: Label, quality: number, text: string): void {
    label.text = text;
    label.textColor = ConstData.COLOR[quality];
}

export const levelName = ({ level, baseInfo }: BirdVO): string => `Lv${level.v}${baseInfo.name}`;
export const qualityName = ({ quality, baseInfo }: BirdVO): string => Lang.BIRD_QUALITY_NAME[quality.v] + NAME_GAP + baseInfo.name;
export const healthOf = ({ curHP, hp }: BirdVO): string => `${curHP.v}/${hp.v}`;
