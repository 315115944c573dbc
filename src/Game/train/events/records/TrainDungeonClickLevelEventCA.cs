/// <summary>A place beside the road that is deeper each time.</summary>
public class TrainDungeonClickLevelEventCA : TrainClickLevelEventCA
{
    public List<LevelListFVO> levelList = [];
}
