/** The lord's success in a realm battle. */
export class RealmVO extends StageVO<RealmInforVO> {
    get starStr(): string {
        return starText(this.baseInfo.starArr);
    }

    protected override getOther(id: number): RealmVO | null {
        return RealmProxy.instance.getVO(id);
    }
}
