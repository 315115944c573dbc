/// <summary>A landscape in seven layers; speeds are in percent of the train's.</summary>
public class HomeTrainSceneGroupCA : CABase
{
    public double skyGroupZ, farGroupZ, far2GroupZ, midGroupZ, mid2GroupZ, roadGroupZ, nearGroupZ;
    public double skyGroupSpeed = 6, farGroupSpeed = 60, far2GroupSpeed = 100, midGroupSpeed = 1200, mid2GroupSpeed = 1500, roadGroupSpeed = 2000, nearGroupSpeed = 3000;
    public List<HomeTrainSceneGroupFVO> skyGroup = [], farGroup = [], far2Group = [], midGroup = [], mid2Group = [], roadGroup = [], nearGroup = [];

    /// <summary>Depth, speed and pieces of each layer, from far to near.</summary>
    internal (float Depth, float Speed, List<HomeTrainSceneGroupFVO> Pieces)[] Layers =>
    [
        ((float)skyGroupZ, (float)skyGroupSpeed, skyGroup), ((float)farGroupZ, (float)farGroupSpeed, farGroup),
        ((float)far2GroupZ, (float)far2GroupSpeed, far2Group), ((float)midGroupZ, (float)midGroupSpeed, midGroup),
        ((float)mid2GroupZ, (float)mid2GroupSpeed, mid2Group), ((float)roadGroupZ, (float)roadGroupSpeed, roadGroup),
        ((float)nearGroupZ, (float)nearGroupSpeed, nearGroup),
    ];
}
