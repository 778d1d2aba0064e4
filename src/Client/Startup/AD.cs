namespace Vantor.Client;

/// <summary>Films that are watched for a reward.</summary>
public static class AD
{
    public static void Load() { }
}
