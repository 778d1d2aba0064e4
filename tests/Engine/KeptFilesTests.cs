/*
 * Tests what the game keeps on disk: the player's identity, the preferences, the logs and the lock
 * on the folder. Each test has a temporary folder of its own, and a new Device or DataFolder on it
 * stands for a new start of the game. Damage is done by writing to the files directly between two
 * starts.
 */
namespace Vantor.Engine.Tests;

/// <summary>What lies in the data folder survives a damaged file, and belongs to one game at a time.</summary>
public sealed class KeptFilesTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("kept").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    [Theory]
    [InlineData("identity")]
    [InlineData("preferences.json")]
    public void A_damaged_or_lost_file_is_read_from_its_copy(string name)
    {
        var file = Path.Combine(_folder, name);
        // The first round creates the files and gives the id and text that later rounds must bring
        // back.
        var (id, whole) = Keep();
        foreach (var damaged in (string[])["", whole[..(whole.Length / 2)], "\0\0\0 garbage"])
        {
            File.WriteAllText(file, damaged);
            Assert.Equal((id, whole), Keep());
        }
        File.Delete(file);
        Assert.Equal((id, whole), Keep());
        // One file is set aside for each of the three damaged versions; the deleted one leaves
        // nothing to set aside.
        Assert.Equal(3, Directory.GetFiles(_folder, name + ".broken*").Length);

        (string, string) Keep()
        {
            var device = new Device(_folder);
            var id = device.Id;
            Assert.Equal(7, device.Preferences.Number("Volume", 7));
            device.Preferences.Set("Volume", 7);
            device.Preferences.Save();
            // Has to come before the file is read, so that the comparison sees a finished write.
            WholeFile.Finish();
            return (id, File.ReadAllText(file));
        }
    }

    /// <summary>
    /// A new id would make the player somebody else, so where the old one cannot be saved or read,
    /// Id throws and makes up none.
    /// </summary>
    [Fact]
    public void Who_plays_here_is_never_replaced_by_somebody_else()
    {
        var file = Path.Combine(_folder, "identity");
        var device = new Device(_folder);
        Directory.CreateDirectory(file + ".new");   // in the way of what is to be saved
        // Tried twice because a failure must not leave an unsaved id behind in the device; once
        // the way is free, the same device gives one.
        for (var tries = 0; tries < 2; tries++) Assert.Throws<UnauthorizedAccessException>(() => device.Id);
        Directory.Delete(file + ".new");
        var id = device.Id;
        // With file and copy both empty there is nothing to read the id from. Writing it back by
        // hand is enough to go on.
        File.WriteAllText(file, "");
        File.WriteAllText(file + ".copy", "");
        Assert.Throws<UnreadableFileException>(() => new Device(_folder).Id);
        File.WriteAllText(file, id);
        Assert.Equal(id, new Device(_folder).Id);

        // One that somebody else holds for a moment is not damaged, whatever its copy says.
        using (new FileStream(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            Assert.ThrowsAny<IOException>(() => new Device(_folder).Id);
        Assert.Equal(id, new Device(_folder).Id);
        Assert.Empty(Directory.GetFiles(_folder, "*.broken*"));
    }

    /// <summary>
    /// Linux offers /dev/full, where each write fails for lack of space. The test passes if neither
    /// the writes nor closing the log throws; on systems without it nothing is tested.
    /// </summary>
    [Fact]
    public void A_full_disk_costs_a_line_of_the_log_and_nothing_else()
    {
        const string full = "/dev/full";
        if (!File.Exists(full)) return;
        using var log = new LineFile(full, FileMode.Open);
        log.Write("lost");
        log.Write("lost too");
    }

    [Fact]
    public void A_folder_belongs_to_one_game_and_its_player_and_keeps_the_logs_of_the_last_starts()
    {
        if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(_folder, (UnixFileMode)0b111_101_101);
        // Each pass holds the folder until its end, so a second DataFolder is refused, and letting
        // go allows the next start. Of eight starts five logs remain: game.log is from start 7,
        // game.1.log from 6, and so on to game.4.log from 3.
        for (var start = 0; start < 8; start++)
        {
            using var data = new DataFolder(_folder);
            Assert.Throws<FolderInUseException>(() => new DataFolder(_folder));
            Log.Info($"start {start}");
        }
        if (!OperatingSystem.IsWindows()) Assert.Equal((UnixFileMode)0b111_000_000, File.GetUnixFileMode(_folder));
        var logs = Directory.GetFiles(_folder, "game*").Select(Path.GetFileName).Order();
        Assert.Equal(["game.1.log", "game.2.log", "game.3.log", "game.4.log", "game.log"], logs);
        Assert.Contains("I start 7" + Environment.NewLine, File.ReadAllText(Path.Combine(_folder, "game.log")));
        Assert.Contains("I start 3" + Environment.NewLine, File.ReadAllText(Path.Combine(_folder, "game.4.log")));
    }
}
