/** The lord's success in an area of the realms. */
export class AreaRealmVO extends StarAreaVO<AreaRealmInforVO> {
    protected override getOther(id: number): AreaRealmVO | null {
        return AreaRealmProxy.instance.getVO(id);
    }

    protected override get stages(): readonly RealmVO[] {
        return RealmProxy.instance.collectList(this.baseInfo.id);
    }
}
