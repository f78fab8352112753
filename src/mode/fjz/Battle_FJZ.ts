/*
 * Sets up and runs one ambush. load fetches the background, initilize takes the shared managers
 * into use and builds the handlers and panels on top of them, and overUpdate then steps these
 * parts in each update. Defeat is read from the town handler, while victory comes from the wave
 * handler. At the end handleFinish quiets the field, handleWin books the win and conclude shows
 * the spoils.
 */
import { BattleManager } from "../../battle/BattleManager";
import type { BattleParam } from "../../battle/BattleParam";
import { BulletManager } from "../../battle/bullet/BulletManager";
import { GatherManager } from "../../battle/gather/GatherManager";
import { GatherObj } from "../../battle/gather/GatherObj";
import { CampManager } from "../../battle/manager/CampManager";
import { HeroManager } from "../../battle/manager/HeroManager";
import { LordManager } from "../../battle/manager/LordManager";
import { ManaManager } from "../../battle/manager/ManaManager";
import { PackManager } from "../../battle/manager/PackManager";
import { ScrollManager } from "../../battle/manager/ScrollManager";
import { SkillManager } from "../../battle/manager/SkillManager";
import { SkillPutManager } from "../../battle/manager/SkillPutManager";
import { SortManager } from "../../battle/manager/SortManager";
import { BattleGatherPanel } from "../../battle/screen/BattleGatherPanel";
import type { BattleHeroGroup } from "../../battle/screen/BattleHeroGroup";
import { BattleWavePanel } from "../../battle/screen/BattleWavePanel";
import { CommonText } from "../../config/CommonText";
import type { Fjz_Infor_VO } from "../../config/campaign/Fjz_Infor_VO";
import { Dungeon } from "../../config/ids/Dungeon";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { ConstData } from "../../core/ConstData";
import { Layers } from "../../core/Layers";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SceneParam } from "../../core/scene/SceneParam";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { Image } from "../../engine/Image";
import { Resources } from "../../engine/Resources";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { RewardUtils } from "../../model/good/RewardUtils";
import { AModeBattle } from "../AModeBattle";
import { AutoGather_FJZ_Manager } from "./AutoGather_FJZ_Manager";
import { Fjz_BagManager } from "./Fjz_BagManager";
import { Fjz_Ground_Handler } from "./Fjz_Ground_Handler";
import { Fjz_Stand_Handler } from "./Fjz_Stand_Handler";
import { Fjz_Town_Handler } from "./Fjz_Town_Handler";
import { Fjz_Wave_Handler } from "./Fjz_Wave_Handler";
import { FjzBattlePanel } from "./FjzBattlePanel";

/** The ambush: enemies walk along their paths to the lord's towns, past the heroes on their stands. */
export class Battle_FJZ extends AModeBattle<Fjz_Infor_VO> {
    readonly info: Fjz_Infor_VO;
    readonly vo = FubenProxy.instance.getVO(Dungeon.FJZ);
    /**
     * This and the five parts below are made by initilize and don't exist before it, so neither
     * overUpdate nor destroy may run earlier.
     */
    private _ground!: Fjz_Ground_Handler;
    private _stand!: Fjz_Stand_Handler;
    private _town!: Fjz_Town_Handler;
    private _bag!: FjzBattlePanel;
    private _wave!: BattleWavePanel;
    private _gather!: BattleGatherPanel;

    static override async load({ data }: BattleParam<Fjz_Infor_VO>): Promise<void> {
        // Has to be finished before initilize, which makes an Image from the same name without
        // waiting.
        await Resources.loadFiles(groundOf(data));
    }

    constructor(param: BattleParam<Fjz_Infor_VO>) {
        super(param);
        this.info = param.data;
    }

    override initilize(): void {
        super.initilize();
        const { info, vo } = this;
        this.setField(60, 100, 1800, 320);
        // The part of the field that doesn't fit on the screen, the field being two design widths
        // wide. If the design width were 1000 and the screen 1200, 800 would be hidden, and the
        // position of -400 set below would start the view in the middle.
        const hidden = 2 * ConstData.DESIGN_WIDTH - Layers.sw;
        this.use(BulletManager.instance);
        this.use(CampManager.instance);
        this.use(Fjz_BagManager.instance, vo);
        this.use(GatherManager.instance, false);
        this.use(HeroManager.instance);
        this.use(ManaManager.instance);
        this.use(LordManager.instance);
        this.use(PackManager.instance, true, true);
        this.use(ScrollManager.instance, hidden);
        this.use(SkillManager.instance);
        this.use(SkillPutManager.instance);
        this.use(SortManager.instance);
        ScrollManager.instance.position = -hidden / 2;
        // Comes after GatherManager has been taken into use, since it writes the starting stock
        // and the points into it.
        this.layoutGather();
        // Follows layoutGather, because this manager may choose wood at once and needs the points
        // to be there.
        this.use(AutoGather_FJZ_Manager.instance, vo);
        this._ground = new Fjz_Ground_Handler(info);
        this._stand = new Fjz_Stand_Handler(this);
        this._town = new Fjz_Town_Handler(info);
        BattleManager.instance.layer.bg.addChild(new Image(groundOf(info)));
        this._bag = new FjzBattlePanel();
        // Reads the bag's count immediately, so Fjz_BagManager must already be in use.
        this._bag.show();
        // The battle keeps no field for the wave handler; it hands the handler to the wave panel
        // and steps only that panel.
        const waves = new Fjz_Wave_Handler(this, info);
        this._wave = new BattleWavePanel(waves, this);
        this._wave.initilize(Lang.load(CommonText.STAGE, null, info.id));
        this._gather = new BattleGatherPanel();
        this.showBar();
        // The first wave waits until handlers, panels and bar exist, as the handler works on this
        // battle.
        waves.startCur();
        // Set last, so that the battle doesn't count as running while parts of it are still
        // missing.
        this._active = true;
    }

    /** Puts trees and mines at random positions in their areas. */
    private layoutGather(): void {
        const { wood, mine, gatherArr, areaArr } = this.info;
        const gather = GatherManager.instance;
        gather.wood.setv(wood);
        gather.mine.setv(mine);
        for (const { id, amount } of gatherArr)
            for (let i = 0; i < amount; i++) {
                // Each point draws its own area, so one area may get several points and another
                // none. In an area of [300, 200, 100, 50] a point lies between 300 and 400 across
                // and between 200 and 250 down.
                const [x, y, width, height] = ArrayUtils.randomOne(areaArr);
                const point = new GatherObj(row("battle_gather", id));
                point.position.set(x + MathUtils.randomIntWithMax(0, width), y + MathUtils.randomIntWithMax(0, height));
                gather.add(point);
            }
    }

    /** The buttons of the heroes' skills. */
    get heroGroup(): BattleHeroGroup {
        // Works only once _main has been made; an earlier call throws.
        return this._main!.heroGroup;
    }

    protected override overUpdate(): void {
        super.overUpdate();
        // The field's handlers go before the two panels, so the panels draw what this update has
        // already changed.
        this._ground.update();
        this._stand.update();
        this._town.update();
        this._wave.update();
        this._gather.update();
    }

    /** False, as the wave handler ends the battle after the last wave. */
    protected override get isWon(): boolean {
        return false;
    }

    protected override get isLost(): boolean {
        return this._town.hasFallen;
    }

    /**
     * Ends the player's actions and clears the screen for the result. _main may be missing here,
     * hence the optional call.
     */
    protected override handleFinish(): void {
        GatherManager.instance.stop();
        SkillPutManager.instance.stop();
        SoundManager.music.stop();
        for (const panel of [this._bag, this._wave, this._main]) panel?.setVisible(false);
        this._gather.visible = false;
    }

    protected override handleWin(): void {
        super.handleWin();
        // The win is counted here and the goods are added here. conclude only shows the same
        // rewardArr, so both must go on reading this one array for the display to match the
        // payment.
        this.vo.cur.add(1);
        RewardUtils.addMulti(this.info.rewardArr, false);
    }

    protected override conclude(): void {
        this.showSpoils(this.info.rewardArr);
    }

    override handleQuit(): void {
        // Hands over this dungeon's vo, so that the scene can show its module again.
        void SceneManager.instance.create(SceneID.FUBEN, { type: SceneParam.SHOW_MODULE, data: this.vo });
    }

    override destroy(): void {
        super.destroy();
        for (const part of [this._ground, this._stand, this._town, this._bag, this._wave, this._gather]) part.destroy();
    }
}

/**
 * A bgID of 3 gives BATTLE_BG3_jpg. load and initilize share this function, so the file loaded is
 * also the one drawn.
 */
const groundOf = ({ bgID }: Fjz_Infor_VO): string => `BATTLE_BG${bgID}_jpg`;
