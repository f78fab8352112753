/*
 * Shows the state of the server boss: the damage ranking, the boss with its health bar, the chest
 * and the button to fight. The constructor builds the fixed parts once, and initilize then fills
 * them from SerBossProxy and MarkProxy. The refresh methods can also run by themselves, since they
 * read the current state again and keep nothing between calls. Health at or below 0 counts as dead
 * throughout, and that changes the chest, the figure and the enter button together.
 */
import { Counter } from "../../config/ids/Counter";
import { Lang } from "../../config/Lang";
import { AssetDict } from "../../core/load/AssetDict";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { MethodUtils } from "../../core/utils/MethodUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { SerBossProxy } from "../../model/boss/SerBossProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { lay } from "../lay";
import { BossText } from "./BossText";
import { SerbossRankItem } from "./SerbossRankItem";

const RANKS = 10;
const ROW = { x: 15, y: 70, step: 24 };
const FIGURE = { x: 200, y: 290 };

export class ServerBossUI extends LayoutEUI {
    /**
     * These fields are declared without being initialised, because the constructor uses them
     * straight after super(). An ordinary field could be reset to undefined at that point.
     */
    declare readonly groupLeft: Box;
    declare readonly groupMid: Box;
    declare readonly txtNone: Label;
    declare readonly txtMine: Label;
    declare readonly txtDes: Label;
    declare readonly txtHP: Label;
    declare readonly imgHP: Image;
    declare readonly imgDead: Image;
    declare readonly imgBox: Image;
    declare readonly imgBoxTip: Image;
    declare readonly btnBox: Box;
    declare readonly btnEnter: Box;
    declare readonly btnRankReward: Box;
    declare readonly btnKillReward: Box;
    declare readonly btnClose: Image;
    private readonly fights = MarkProxy.instance.row(Counter.BOSS_FIGHTS);
    private readonly chest = MarkProxy.instance.row(Counter.BOSS_CHEST);
    private readonly rows: readonly SerbossRankItem[];
    private readonly boss: MovieClip;

    constructor() {
        super("SERBOSS_UI", true);
        // Row i stands at y = 70 + 24 * i, so the tenth and last row is at 286.
        this.rows = lay(
            RANKS,
            this.groupLeft,
            () => new SerbossRankItem(),
            i => [ROW.x, ROW.y + ROW.step * i],
        );
        // The figure is picked here from the current boss id and is not changed by the refresh
        // methods. If the asset is not found, the clip is null.
        this.boss = new MovieClip(AssetDict.getFac(`ROLE_SKIN${SerBossProxy.instance.curInfo.argData.id}_1`)?.clip("stand0") ?? null);
        this.boss.position.set(FIGURE.x, FIGURE.y);
        // Index 0 puts the figure behind the other children of groupMid.
        this.groupMid.addChildAt(this.boss, 0);
        this.initDisplayTouch([this.btnEnter, this.btnRankReward, this.btnKillReward, this.btnClose, this.btnBox]);
    }

    initilize(): void {
        const { rankList, rankNum, curInfo } = SerBossProxy.instance;
        // Places without an entry get null, so a shorter list also clears rows filled earlier.
        for (const [i, row] of this.rows.entries()) row.data = rankList[i] ?? null;
        this.txtNone.visible = !rankList.length;
        this.txtMine.textFlow = Lang.load(BossText.STANDING, null, rankNum, MarkProxy.instance.getValue(Counter.BOSS_DAMAGE));
        this.txtDes.textFlow = curInfo.des;
        this.refreshLeft();
        this.refreshRight();
    }

    /** Refreshes the chest. */
    refreshLeft(): void {
        const dead = SerBossProxy.instance.curHP.v <= 0;
        this.imgBox.source = this.chest.isFinish ? "IMG_BOX_OPEN_png" : "IMG_BOX_CLOSE_png";
        this.imgBoxTip.visible = dead && !this.chest.isFinish;
        FilterUtils.gray(this.imgBox, !dead);
    }

    /** Refreshes the boss. */
    refreshRight(): void {
        const { curHP, curInfo } = SerBossProxy.instance;
        const alive = curHP.v > 0;
        this.txtHP.text = `${curHP.v}/${curInfo.hp}`;
        // The bar is scaled by the share of health left: 620 of 1000 gives 0.62.
        this.imgHP.scale.x = curHP.v / curInfo.hp;
        this.imgDead.visible = !alive;
        MethodUtils.mcVisible(this.boss, alive);
        this.refreshEnter();
    }

    /** Runs every frame, as the boss can be fought only at certain hours. */
    refreshEnter(): void {
        const { curHP, isLockTime } = SerBossProxy.instance;
        FilterUtils.gray(this.btnEnter, curHP.v <= 0 || isLockTime || this.fights.isFinish);
    }
}
