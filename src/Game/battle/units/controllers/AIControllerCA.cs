/// <summary>The record of a controller with skills, phases and commands.</summary>
public class AIControllerCA : ControllerBaseCA
{
    public List<AISkillFVO> skillList = [];
    public bool isInvisibleBeforeShowUp;
    public List<AIShowUpActionFVO> showupSkillList = [];
    public int skillLoopDelayFrame;
    public List<AIShapeShiftingFVO> shapeShiftList = [];
    public List<ControllerActionFVO> commandList = [];
    public List<ControllerSkillListFVO> enemySkillList = [];
    public bool isUseEnergy;
    public List<AIEnergySkillFVO> energySkillList = [];
    public long energyRestorePerFrameSN;
    public bool isSkillDelay;
    public int minDelay;
    public int maxDelay;

    public override void Init()
    {
        base.Init();
        // Skills of the same frame keep their order.
        skillList = [.. skillList.OrderBy(skill => skill.activeFrame)];
    }

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        foreach (var row in skillList)
            handler.AddId(row.actionId);
        foreach (var row in energySkillList)
            handler.AddId(row.actionId);
        foreach (var row in showupSkillList)
            handler.AddId(row.actionId);
        foreach (var row in commandList)
            handler.AddId(row.actionID);
        foreach (var row in shapeShiftList)
            handler.AddId(row.controllerID);
    }
}
