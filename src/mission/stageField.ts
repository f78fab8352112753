import { BattleManager } from "../battle/BattleManager";
import type { BattleParam } from "../battle/BattleParam";
import { Image } from "../engine/Image";
import { Resources } from "../engine/Resources";
import type { StageVO } from "../model/campaign/StageVO";

const keyOf = ({ baseInfo }: StageVO): string => `BATTLE_BG${baseInfo.bgID}_jpg`;

/** The field of a stage is there before its battle shows. */
export async function loadField({ data }: BattleParam<StageVO>): Promise<void> {
    await Resources.loadFiles(keyOf(data));
}

/** Lies under all else. */
export function showField(stage: StageVO): void {
    BattleManager.instance.layer.bg.addChildAt(new Image(keyOf(stage)), 0);
}
