import { BattleManager } from "../battle/BattleManager";
import type { BattleParam } from "../battle/BattleParam";
import { Image } from "../engine/Image";
import { Resources } from "../engine/Resources";
import type { StageVO } from "../model/campaign/StageVO";

const keyOf = ({ baseInfo }: StageVO): string => `BATTLE_BG${baseInfo.bgID}_jpg`;

/** Loads the background of a stage before its battle is shown. */
export async function loadField({ data }: BattleParam<StageVO>): Promise<void> {
    await Resources.loadFiles(keyOf(data));
}

/** Adds the background below everything else. */
export function showField(stage: StageVO): void {
    BattleManager.instance.layer.bg.addChildAt(new Image(keyOf(stage)), 0);
}
