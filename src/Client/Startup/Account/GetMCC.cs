namespace Vantor.Client;

/// <summary>The country of the telephone network. A desktop is in none.</summary>
public static class GetMCC
{
    public static string GetMCCStr() => "0";
}
