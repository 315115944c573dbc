/// <summary>A part of the landscape; only its record is used.</summary>
public class HomeTrain(HomeTrainResCA ca) : Product(ca)
{
    public new HomeTrainResCA ca => (HomeTrainResCA)base.ca;
}
