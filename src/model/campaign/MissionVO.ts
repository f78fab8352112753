/** The lord's success in a story mission. */
export class MissionVO extends StageVO<MissionInforVO> {
    /** The town of the mansion that a town battle opens. */
    get townVO(): TownVO | null {
        return this.isLarge ? TownProxy.instance.getWithMission(this.baseInfo.id) : null;
    }

    get starStr(): string {
        return starText(this.baseInfo.starArr);
    }

    protected override getOther(id: number): MissionVO | null {
        return MissionProxy.instance.getVO(id);
    }
}
