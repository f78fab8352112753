import { BaseScene } from "../../core/scene/BaseScene";
import { SoundManager } from "../../core/sound/SoundManager";
import { Resources } from "../../engine/Resources";
import { Guide_Set_Team_Obj } from "../../mission/guide/Guide_Set_Team_Obj";
import { GuideManager } from "../../mission/guide/GuideManager";
import { HellProxy } from "../../model/unlock/HellProxy";
import { AssetEnergyPanel } from "../../town/asset/AssetEnergyPanel";
import { HellPanel } from "./HellPanel";

/** Before the tower whose floors open the game's features one by one. */
export class SceneHell extends BaseScene {
    private readonly panel = new HellPanel();
    private readonly energy = new AssetEnergyPanel();

    /** The tower is there before the clouds part. */
    static async load(): Promise<void> {
        await Resources.loadFiles("HELL_BG_jpg");
    }

    protected override overShow(): void {
        this.panel.show();
        this.energy.show();
        SoundManager.music.play("BGM_SECRET");
        const { cur, teamList } = HellProxy.instance;
        if (cur.v <= 1 && !teamList.length) GuideManager.instance.create(new Guide_Set_Team_Obj());
    }

    /** No secrets here. */
    protected override checkSecret(): void {}

    override destroy(): void {
        super.destroy();
        this.panel.destroy();
        this.energy.destroy();
    }
}
