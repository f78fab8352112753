import { ConfigGame } from "../../config/ConfigGame";
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { AScrollItem } from "../../core/panel/AScrollItem";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import type { BattleHeroStatus } from "../role/BattleHeroStatus";

const FALLEN = 2;

/** One of the player's heroes, and whether he can fight now. */
export class BattleChooseItem extends AScrollItem<BattleHeroStatus> {
    declare readonly imgMain: Image;
    declare readonly imgBG: Image;
    declare readonly imgIcon: Image;
    declare readonly imgSkill: Image;
    declare readonly txtName: Label;
    declare readonly txtArmy: Label;
    declare readonly txtArmyNum: Label;
    declare readonly txtSkill: Label;
    declare readonly txtBR: Label;
    declare readonly group: Box;
    declare readonly groupTip: Box;
    declare readonly txtTip: Label;
    declare readonly imgChoose: Image;

    constructor() {
        super("BATTLE_CHOOSE_ITEM");
    }

    protected override showData({ vo, isChoose, status }: BattleHeroStatus): void {
        const { roleInfo, heroInfo, skillVO } = vo;
        this.imgMain.source = roleInfo.iconMain;
        this.imgBG.source = heroInfo.iconBG;
        this.imgIcon.source = roleInfo.icon;
        this.imgSkill.source = skillVO.baseInfo.icon;
        this.txtName.text = `Lv${vo.level.v}${roleInfo.name}`;
        this.txtName.textColor = ConstData.COLOR[heroInfo.colorIndex];
        this.txtArmy.text = ConfigGame.instance.getRoleInfo(heroInfo.armyID)?.name ?? "";
        this.txtArmyNum.text = String(vo.armyNum.v);
        this.txtSkill.text = skillVO.baseInfo.name;
        this.txtBR.text = String(vo.br.v);
        this.showTip(status.v);
        this.isChoose = isChoose;
    }

    showTip(status: number): void {
        const free = status <= 0;
        this.groupTip.visible = !free;
        FilterUtils.gray(this.group, !free);
        this.eventMode = free ? "static" : "none";
        if (free) return;
        this.txtTip.text = Lang.BATTLE_HERO_STATUS[status];
        this.txtTip.textColor = status === FALLEN ? 0xff6600 : 0xffff00;
    }

    get isChoose(): boolean {
        return this._data.isChoose;
    }
    set isChoose(on: boolean) {
        this._data.isChoose = on;
        this.imgChoose.visible = on;
    }
}
